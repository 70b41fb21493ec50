export interface PhoneNumberHintPicker {
  /**
   * Gives the number that the player picks from the phone's own, "+91" and ten digits. Fails with
   * "NONE_OF_THE_ABOVE" when they pick none.
   */
  requestPhoneNumberHint(): Promise<string>;
}

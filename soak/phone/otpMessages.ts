/** The player types the codes. */
export const onOtpMessage = () => () => {};
export const readMessageHash = async () => '';

/** Every request is the JSON text of {requestId, service, payload}. */
export interface PaymentGateway {
  createHyperServices(): void;
  /** True while the gateway's services are not created. */
  isNull(): boolean;
  preFetch(request: string): void;
  isInitialised(): Promise<boolean>;
  initiate(request: string): void;
  /** The outcome comes later, as the event "HyperEvent" with the same requestId. */
  process(request: string): void;
  /** True when the gateway used the press for a screen of its own. */
  onBackPressed(): boolean;
}

export interface GatewayRequest {
  requestId: string;
  service: string;
  payload: {
    action?: string;
    orderId?: string;
    clientAuthToken?: string;
    payWithApp?: string;
    custVpa?: string;
    paymentMethod?: string;
    directWalletToken?: string;
    cardNumber?: string;
    cardToken?: string;
    saveToLocker?: boolean;
  };
}

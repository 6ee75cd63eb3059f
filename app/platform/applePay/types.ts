export interface ApplePayLine {
  label: string;
  /** Below 0 for what is taken off. */
  amount: number;
}

export interface ApplePayRequest {
  id?: string;
  merchantId: string;
  countryCode: string;
  currency: string;
  lines: ApplePayLine[];
  total: ApplePayLine;
}

/** As our server wants it under `apple_pay_token_data`. */
export interface ApplePayToken {
  data: string;
  signature: string;
  ephemeral_public_key: string;
  public_key_hash: string;
  transaction_id: string;
}

export interface ApplePayApproval {
  token: ApplePayToken;
  /** Closes the sheet, which waits for the server's answer until then. Call it once. */
  complete(result: 'success' | 'fail'): void;
}

export interface ApplePay {
  /**
   * Shows the sheet, for Visa, Mastercard, Amex and mada. One that iOS drops counts as cancelled at a later touch.
   * Rejects when the kit can't show it, or gets no payment data; it is then closed already.
   */
  request(request: ApplePayRequest): Promise<ApplePayApproval | 'cancelled' | 'unavailable'>;
}

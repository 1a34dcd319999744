/** One run of renewing the tokens. */
export interface TokenRenewal {
  /** The refresh token to use. */
  readonly token: string;
  /** Ends the run, with the new refresh token if there is one. */
  end(renewed?: string): Promise<void>;
}

/** The app runs once on a phone: nobody else uses up its refresh token. */
export const beginTokenRenewal = async (token: string): Promise<TokenRenewal> => ({
  token,
  end: async () => undefined,
});

export const forgetTokenRenewals = async (): Promise<void> => undefined;

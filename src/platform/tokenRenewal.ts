export interface TokenRenewal {
  /** The refresh token to use. */
  readonly token: string;
  /** Must be called in every case, with the new refresh token if there is one. */
  end(renewed?: string): Promise<void>;
}

/** A phone runs one instance of the app, so there is nothing to coordinate. */
export const beginTokenRenewal = async (token: string): Promise<TokenRenewal> => ({
  token,
  end: async () => undefined,
});

/** For sign-out. Resolves with the refresh token to revoke. */
export const endTokenRenewals = async (token: string): Promise<string> => token;

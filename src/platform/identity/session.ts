import { jwtDecode } from 'jwt-decode';

interface Claims {
  exp: number;
  iat: number;
  username?: string;
}

class Token {
  readonly payload: Claims;

  constructor(private readonly text: string) {
    this.payload = jwtDecode<Claims>(text);
  }

  getJwtToken = (): string => this.text;
}

export interface TokenTexts {
  idToken: string;
  accessToken: string;
  refreshToken: string;
}

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** What a signed-in guest holds: the gateway wants the ID token, the user pool the access token. */
export class IdentitySession {
  private readonly idToken: Token;
  private readonly accessToken: Token;
  /** By how many seconds the phone's clock is ahead; many phones are minutes off. */
  readonly clockDrift: number;

  /** Tokens that have just come tell the drift; stored ones come with theirs. */
  constructor(
    readonly texts: TokenTexts,
    clockDrift?: number,
  ) {
    this.idToken = new Token(texts.idToken);
    this.accessToken = new Token(texts.accessToken);
    this.clockDrift = clockDrift ?? nowInSeconds() - this.idToken.payload.iat;
  }

  getIdToken = (): Token => this.idToken;
  getAccessToken = (): Token => this.accessToken;

  isValid(): boolean {
    const now = nowInSeconds() - this.clockDrift;
    return now < this.idToken.payload.exp && now < this.accessToken.payload.exp;
  }
}

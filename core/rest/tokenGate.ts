/** Holds back every request that needs an access token until there is one. */
export class AuthTokenGate {
  state: 'locked' | 'unlocked' = 'locked';
  private unlockHandler: (token: string) => void = () => {};
  promise = this.nextToken();

  unlock(token: string) {
    if (this.state === 'unlocked') return;
    this.state = 'unlocked';
    this.unlockHandler(token);
  }

  lock() {
    if (this.state === 'locked') return;
    this.state = 'locked';
    this.promise = this.nextToken();
  }

  private nextToken() {
    return new Promise<string>((resolve) => {
      this.unlockHandler = resolve;
    });
  }
}

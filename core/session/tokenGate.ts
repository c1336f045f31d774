/** Blocks every request that needs an access token until there is one. */
export class AuthTokenGate {
  state: 'locked' | 'unlocked' = 'locked';
  private unlockHandler: (token: string | Promise<never>) => void = () => {};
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

  /** Rejects the requests that are waiting now. The gate stays locked, and later requests wait again. */
  rejectWaiting(failure: Error) {
    if (this.state === 'unlocked') return;
    // Avoids an unhandled rejection when no request is waiting.
    this.promise.catch(() => undefined);
    this.unlockHandler(Promise.reject(failure));
    this.promise = this.nextToken();
  }

  private nextToken() {
    return new Promise<string>((resolve) => {
      this.unlockHandler = resolve;
    });
  }
}

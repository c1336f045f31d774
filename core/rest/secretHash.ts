import { hmacSha256, toBase64 } from '@/platform/device/crypto';
import { authManager } from '@/platform/services/authentication';

/** The sign-in service proves the app's identity by this hash; a client without a secret, as in a browser, has none. */
export async function getClientIdAndSecretHashUsingUsername(username: string) {
  const { clientId, clientSecret } = await authManager.getAuthClientConfig();
  if (!clientSecret) return { clientId };
  return { clientId, clientSecretHash: toBase64(hmacSha256(clientSecret, username + clientId)) };
}

import { hmacSha256, toBase64 } from '@/platform/device/crypto';
import { authManager } from '@/platform/services/authentication';

/** The sign-in service authenticates the app by this hash. A client without a secret, such as the web, has none. */
export async function getClientIdAndSecretHashUsingUsername(username: string) {
  const { clientId, clientSecret } = await authManager.getAuthClientConfig();
  if (!clientSecret) return { clientId };
  return { clientId, clientSecretHash: toBase64(hmacSha256(clientSecret, username + clientId)) };
}

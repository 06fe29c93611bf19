import type { Auth } from './createAuth';

/** Makes every link mailed so far too old. */
export async function expireMailedLinks(auth: Auth) {
  const { adapter } = await auth.$context;
  for (const kind of ['magic-link:', 'reset-password:']) {
    await adapter.updateMany({
      model: 'verification',
      where: [{ field: 'identifier', operator: 'starts_with', value: kind }],
      update: { expiresAt: new Date(0) },
    });
  }
}

export const MENTION_PREFIX = 'mention:';

/** What a mention of a member looks like in a text, with the space after it. */
export function mentionMarkdown(user: { _id: string; nickName: string }) {
  const id = encodeURIComponent(user._id).replace(/\(/g, '%28').replace(/\)/g, '%29');
  const name = user.nickName.replace(/[[\]]/g, '').replace(/[\\`]/g, '\\$&');
  return `[${name}](${MENTION_PREFIX}${id}) `;
}

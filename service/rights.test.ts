import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { TRPCError } from '@trpc/server';
import { createCallers } from './callers';
import { appRouter } from './router';

const procedures = Object.entries(
  appRouter._def.procedures as unknown as Record<string, { _def: { type: string } }>,
).map(([path, { _def }]) => ({ name: path.replace('v2.', ''), type: _def.type }));

/** The procedures that end with that code. Asked nothing, they still tell who has no right to ask. */
async function endingWith(code: TRPCError['code'], reader: object, type?: string): Promise<string[]> {
  const names: string[] = [];
  for (const { name } of procedures.filter((procedure) => !type || procedure.type === type)) {
    if (name === 'user.deleteAccount') continue;
    const ask = name
      .split('.')
      .reduce<unknown>((router, step) => (router as Record<string, unknown>)[step], reader);
    await (ask as (input: unknown) => Promise<unknown>)(undefined).catch((error: TRPCError) => {
      if (error.code === code) names.push(name);
    });
  }
  return names.sort();
}

test('guests may write next to nothing', async () => {
  const guest = createCallers().as(null);
  const refused = new Set(await endingWith('UNAUTHORIZED', guest, 'mutation'));
  const open = procedures.filter(
    ({ name, type }) => type === 'mutation' && name !== 'user.deleteAccount' && !refused.has(name),
  );
  assert.deepEqual(open.map(({ name }) => name).sort(), [
    'module.fileClick',
    'module.recordView',
    'rate.translate',
    'status.translate',
  ]);
});

test('moderation is for moderators, and some of it for administrators', async () => {
  const { as } = createCallers();
  assert.deepEqual(await endingWith('FORBIDDEN', as('moderator')), ['module.invalid', 'tag.merge']);
  assert.deepEqual(await endingWith('FORBIDDEN', as('reader')), [
    'changelog.deleteDraft',
    'changelog.drafts',
    'changelog.publish',
    'changelog.saveDraft',
    'module.invalid',
    'report.appealQueue',
    'report.reportQueue',
    'report.resolveAppeal',
    'report.resolveReports',
    'tag.merge',
  ]);
  assert.deepEqual(await endingWith('FORBIDDEN', as('admin')), []);
});

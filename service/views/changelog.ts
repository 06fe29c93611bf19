import type { Changelog } from '@/contract/changelog';
import type { ChangelogRecord } from '../data/changelogs';
import type { Db } from '../data/db';
import { nickNameOf } from './user';

export function changelogView(db: Db, changelog: ChangelogRecord): Changelog {
  return {
    ...changelog,
    state: changelog.publishedAt ? 'published' : 'draft',
    items: changelog.items.map((item) => {
      const reporter = db.users.get(db.feedback.get(item.feedbackIssue ?? 0)?.reporterId ?? '');
      return {
        ...item,
        reporter: reporter
          ? { id: reporter._id, nickName: nickNameOf(reporter), avatarUrl: reporter.avatarUrl }
          : null,
      };
    }),
  };
}

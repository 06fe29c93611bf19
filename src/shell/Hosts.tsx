import { ScenarioActionsHost } from '@/catalogue/ScenarioActionsHost';
import { AddToCollectionHost } from '@/features/collections/AddToCollectionHost';
import { UserCardHost } from '@/features/people/UserCardHost';
import { QuickLogHost } from '@/features/plays/QuickLogHost';
import { ReportHost } from '@/features/reports/ReportHost';
import { SignedOutNotice } from './SignedOutNotice';

/** What opens over any screen, each by a function of its own. */
export function Hosts() {
  return (
    <>
      <UserCardHost />
      <ScenarioActionsHost />
      <AddToCollectionHost />
      <ReportHost />
      <QuickLogHost />
      <SignedOutNotice />
    </>
  );
}

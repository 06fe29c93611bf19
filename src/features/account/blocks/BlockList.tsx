import { useTranslation } from 'react-i18next';
import type { BlockTargetName } from '@/contract/block';
import { Button } from '@/ui/Button';
import { NextPage } from '@/ui/lists/NextPage';
import { idOf, usePageItems } from '@/ui/lists/usePageItems';
import { useUnblock } from '@/ui/people/useBlock';
import { LoadError } from '@/ui/screen/LoadError';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { Text } from '@/ui/Text';
import { useBlocks } from '../queries';
import { BlockRow } from './BlockRow';

export function BlockList({ targetName }: { targetName: BlockTargetName }) {
  const { t } = useTranslation('account');
  const query = useBlocks(targetName);
  const blocks = usePageItems(query.data, idOf);
  const unblock = useUnblock();
  if (query.isPending) return <LoadingBlock />;
  if (query.isLoadingError) return <LoadError inline error={query.error} />;
  if (!blocks.length) {
    return (
      <Text size="sm" className="py-10 text-center text-muted-foreground">
        {t('no_blocked_items')}
      </Text>
    );
  }
  return (
    <>
      {blocks.map((block, index) => (
        <SecondTapGuard key={block.id} moved={index}>
          <BlockRow
            block={block}
            first={index === 0}
            isPending={unblock.isPending && unblock.variables?.targetId === block.targetId}
            onUnblock={() => unblock.mutate({ targetName: block.targetName, targetId: block.targetId })}
          />
        </SecondTapGuard>
      ))}
      <NextPage query={query}>
        <Button variant="ghost" disabled={query.isFetching} onPress={() => void query.fetchNextPage()}>
          {t(query.isFetchingNextPage ? 'loading' : 'load_more')}
        </Button>
      </NextPage>
    </>
  );
}

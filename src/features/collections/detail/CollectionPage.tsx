import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { View } from 'react-native';
import { ScenarioRowCard } from '@/catalogue/ScenarioRowCard';
import { CommentSection } from '@/comments/CommentSection';
import type { CollectionDto } from '@/contract/collection';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { FormScroll } from '@/ui/fields/FormScroll';
import { PageStatusBar } from '@/ui/screen/PageStatusBar';
import { useCoverParallax } from '@/ui/screen/useCoverParallax';
import { useCollectionItems } from '../queries';
import { CollectionHeader } from './CollectionHeader';
import { CollectionItemsEditor } from './CollectionItemsEditor';
import { CollectionTabs, type CollectionTab } from './CollectionTabs';
import { COVER_HEIGHT } from './coverHeight';
import { NoItems } from './NoItems';
import { OverCover } from './OverCover';
import { useItemOrder } from './useItemOrder';

/** From here on the clock stands over the page, no longer over the cover. */
const COVER_LEFT = COVER_HEIGHT - 88;

export function CollectionPage({ collection }: { collection: CollectionDto }) {
  const { _id: id, canEdit, commentCount } = collection;
  const [tab, setTab] = useState<CollectionTab>('items');
  const [isEditing, setIsEditing] = useState(false);
  const [isCoverLeft, setIsCoverLeft] = useState(false);
  const parallax = useCoverParallax(COVER_HEIGHT);
  const query = useCollectionItems(id);
  const order = useItemOrder(collection, query.data ?? []);
  const { items } = order;
  // Until they have come, the record tells how many there will be.
  const itemCount = query.data ? items.length : collection.items.filter(({ targetName }) => targetName === 'Mod').length;
  // With the last one gone there is nothing left to put in order.
  const isOrdering = isEditing && canEdit && items.length > 0;

  return (
    <View className="flex-1 bg-background">
      <PageStatusBar isOverCover={!isCoverLeft} />
      <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
        <FlashList
          data={tab === 'items' && !isOrdering ? items : []}
          keyExtractor={({ _id }) => _id}
          renderItem={({ item }) => <ScenarioRowCard scenario={item} style={ROW} />}
          // After the scenarios were put in order, it would follow the one that stood first.
          maintainVisibleContentPosition={{ disabled: true }}
          renderScrollComponent={FormScroll}
          onScroll={(event) => {
            parallax.handleScroll(event);
            setIsCoverLeft(event.nativeEvent.contentOffset.y > COVER_LEFT);
          }}
          ListHeaderComponent={
            <>
              <CollectionHeader
                collection={collection}
                itemCount={itemCount}
                coverStyle={parallax.coverAnimatedStyle}
              />
              <CollectionTabs
                tab={tab}
                onChange={setTab}
                itemCount={itemCount}
                commentCount={commentCount}
                isEditing={isOrdering}
                onEdit={canEdit && items.length > 0 ? setIsEditing : undefined}
              />
            </>
          }
          ListEmptyComponent={tab === 'items' && !isOrdering ? <NoItems query={query} canEdit={canEdit} /> : null}
          ListFooterComponent={
            <View className="px-4">
              {tab === 'items' && isOrdering && <CollectionItemsEditor {...order} />}
              {tab === 'comments' && <CommentSection targetName="Collection" targetId={id} count={commentCount} />}
            </View>
          }
          contentContainerClassName="pb-safe-offset-6"
        />
      </KeyboardAvoidingView>
      <OverCover bandStyle={parallax.gradientAnimatedStyle} />
    </View>
  );
}

const ROW = { marginHorizontal: 16, marginBottom: 12 };

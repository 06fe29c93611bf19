import MessageSquarePlus from 'lucide-react-native/icons/message-square-plus';
import { type ComponentRef, useDeferredValue, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import type { ModDetail } from '@/contract/mod';
import { withTypedTag } from '@/features/scenarioEditor/withTypedTag';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { isEqual } from '@/frame/write/changes';
import { useLanguageStore } from '@/i18n/languageStore';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { FormScroll } from '@/ui/fields/FormScroll';
import { useUnsavedChangesGuard } from '@/ui/fields/unsaved/useUnsavedChangesGuard';
import { Text } from '@/ui/Text';
import { RecruitForm } from '../form/RecruitForm';
import { StyleField } from '../form/StyleField';
import { recruitCardModel } from '../model/recruitCardModel';
import { recruitCopy, recruitLabel } from '../model/recruitCopy';
import { initialRecruitFields, recruitFacts } from '../model/recruitFacts';
import type { RecruitFields } from '../model/recruitFields';
import { recruitText } from '../model/recruitText';
import { ActionGrid } from './ActionGrid';
import { CardPreview } from './CardPreview';
import { PostText } from './PostText';
import { RecruitComposer } from './RecruitComposer';
import type { RecruitPost } from './RecruitPost';
import { useCoverAtHand } from './useCoverAtHand';
import { useRecruitActions } from './useRecruitActions';

export function RecruitBuilder({ scenario }: { scenario: ModDetail }) {
  const { t } = useTranslation('scenario');
  const { colors } = useTheme();
  const asMember = useMemberAction();
  const language = useLanguageStore((state) => state.language);
  const cardRef = useRef<ComponentRef<typeof View>>(null);
  const [fields, setFields] = useState(() => initialRecruitFields(scenario, language, t));
  // Follows the fields until somebody changes it; from then on it is theirs.
  const [editedText, setEditedText] = useState<string | null>(null);
  const [post, setPost] = useState<RecruitPost | null>(null);
  // Whoever has the card or its text may go unasked.
  const latest = { fields: withTypedTag(fields), editedText };
  const [taken, setTaken] = useState(latest);
  const onTaken = () => setTaken(latest);

  // The card follows a moment later: neither typing nor a choice waits for it.
  const shown = withTypedTag(useDeferredValue(fields));

  const facts = recruitFacts(scenario, language);
  const copy = recruitCopy(t);
  const wanted = recruitCardModel(shown, facts, copy);
  const model = { ...wanted, coverUrl: useCoverAtHand(wanted.coverUrl) };
  const textOf = (card: typeof taken) => card.editedText ?? recruitText(card.fields, facts, copy);
  const text = textOf(latest);
  useUnsavedChangesGuard(!isEqual([latest.fields, text], [taken.fields, textOf(taken)]));
  const change = (changed: Partial<RecruitFields>) => setFields((current) => ({ ...current, ...changed }));
  const { prepareStatus, isPreparing, ...actions } = useRecruitActions({
    cardRef,
    style: shown.style,
    scenarioId: facts.id,
    title: facts.title,
    alt: `${model.recruit} ${facts.title}`,
    text,
    onTaken,
  });

  return (
    <>
      <FormScroll contentContainerClassName="gap-[18px] p-4 pb-safe-offset-8">
        <Text className="text-[13.5px] leading-5 text-ink-500">{t('recruit.page_desc')}</Text>
        <StyleField value={fields.style} onChange={(style) => change({ style })} />
        <CardPreview fields={shown} model={model} coverUrl={scenario.coverUrl} cardRef={cardRef} />
        <ActionGrid {...actions} />
        <Button
          variant="outline"
          aria-label={t('recruit.post_status')}
          isLoading={isPreparing}
          onPress={asMember(() => prepareStatus(setPost))}
        >
          <MessageSquarePlus size={16} color={colors.foreground} />
          <Text className="ml-2">{t('recruit.post_status')}</Text>
        </Button>
        <RecruitForm
          value={fields}
          onChange={change}
          pictures={facts.pictures}
          roleLabel={(role) => recruitLabel(role, facts.systemId, copy)}
        />
        <PostText
          text={text}
          edited={editedText !== null}
          onChange={setEditedText}
          onReset={() => setEditedText(null)}
        />
      </FormScroll>
      <RecruitComposer post={post} onClose={() => setPost(null)} onPosted={onTaken} />
    </>
  );
}

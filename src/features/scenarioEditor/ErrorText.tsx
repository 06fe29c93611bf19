import { type ComponentRef, use, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '@/ui/Text';
import type { ScenarioMessage } from './model/validateScenario';
import { ScenarioFormContext } from './state/useScenarioFormState';

/** What is wrong, where it is. The page scrolls to the first of these after a check. */
export function ErrorText({ children }: { children: ScenarioMessage }) {
  const { t } = useTranslation('scenario');
  const messages = use(ScenarioFormContext)?.messages;
  const place = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    const message = place.current;
    if (!message) return undefined;
    messages?.add(message);
    return () => void messages?.delete(message);
  }, [messages]);
  return (
    // Android leaves out a box that only holds others, and then it can't be measured.
    <View ref={place} collapsable={false}>
      <Text size="xs" role="alert" className="text-destructive">
        {t(children)}
      </Text>
    </View>
  );
}

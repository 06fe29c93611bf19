/*
 * Shows cards, avatars, links to people and a spoiler gate with fixed sample data. Colours and the
 * dark flag come from the theme and feed the flat card's style. The one piece of state decides
 * whether the last sample shows the gate or the text behind it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { Card, CardContent, CardDescription, CardFooter, CardHeader, CardTitle, PressableCard } from '@/ui/Card';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { Avatar, AvatarFallback, AvatarImage } from '@/ui/people/Avatar';
import { PendantAvatar } from '@/ui/people/PendantAvatar';
import { PersonLink } from '@/ui/people/PersonLink';
import { UserCardTrigger } from '@/ui/people/UserCardTrigger';
import { SpoilerGate } from '@/ui/SpoilerGate';
import { Text } from '@/ui/Text';
import { Page, Sample } from '../Page';
import { FACE, WREATH } from '../pictures';

/**
 * The avatar samples walk through the cases of a picture: five sizes with one, Bo with a fallback
 * alone, and Cleo with an address that is meant to fail so that the fallback has to step in. The
 * pendant samples drop one part at a time: 96 has picture and pendant, 56 just the pendant, 40
 * neither. One PersonLink has an undefined id, the case of a person without a page to lead to.
 */
export default function CardsPage() {
  // flatCardStyle is a plain function and not a hook, so the theme values must be passed to it,
  // and a theme change reaches the flat card through this render.
  const { colors, isDark } = useTheme();
  // Goes one way: the gate sets it to true and nothing sets it back, so the gate returns once the
  // page is mounted anew.
  const [isRevealed, setRevealed] = useState(false);
  return (
    <Page>
      <Sample title="Card">
        <Card>
          <CardHeader>
            <CardTitle>
              <Text>The Lighthouse</Text>
            </CardTitle>
            <CardDescription>
              <Text>Two to four players, one evening</Text>
            </CardDescription>
          </CardHeader>
          <CardContent>
            <Text>The keeper has not answered for three nights.</Text>
          </CardContent>
          <CardFooter>
            <Button size="sm">Open</Button>
          </CardFooter>
        </Card>
        <PressableCard>
          <Text>A card that can be pressed</Text>
        </PressableCard>
        <View style={flatCardStyle(colors, isDark)} className="p-4">
          <Text>A flat card</Text>
        </View>
      </Sample>
      <Sample title="Avatars: picture, without one, one that fails" row>
        {(['xs', 'sm', 'default', 'lg', 'xl'] as const).map((size) => (
          <Avatar key={size} size={size} alt="Alice">
            <AvatarImage source={{ uri: FACE }} />
            <AvatarFallback />
          </Avatar>
        ))}
        <Avatar alt="Bo">
          <AvatarFallback>
            <Text size="sm">B</Text>
          </AvatarFallback>
        </Avatar>
        <Avatar alt="Cleo">
          <AvatarImage source={{ uri: '/no-such-picture.png' }} />
          <AvatarFallback>
            <Text size="sm">C</Text>
          </AvatarFallback>
        </Avatar>
      </Sample>
      <Sample title="With a pendant: 96, 56, 40; without a picture; without a pendant" row>
        <View className="flex-row items-center gap-10 p-6">
          <PendantAvatar size={96} name="Alice" avatarUrl={FACE} pendantUrl={WREATH} />
          <PendantAvatar size={56} name="Alice" pendantUrl={WREATH} />
          <PendantAvatar size={40} name="沙耶" />
        </View>
      </Sample>
      <Sample title="Leads to a person, opens the card of one" row>
        <PersonLink id="alice" name="Alice" avatarUrl={FACE} />
        <PersonLink id={undefined} name="沙耶" avatarUrl="" />
        <UserCardTrigger userId="alice">
          <Text size="sm">@alice</Text>
        </UserCardTrigger>
      </Sample>
      <Sample title="What may give a plot away">
        {isRevealed ? (
          <Text>It was the keeper all along.</Text>
        ) : (
          <SpoilerGate warning="This review tells how it ends" actionLabel="Show it" onReveal={() => setRevealed(true)} />
        )}
      </Sample>
    </Page>
  );
}

/*
 * Shows search bars and inputs in their states, along with a field that suggests towns. The first
 * search bar keeps its own text and just reports it, while the second is controlled by the page.
 * The suggestion field keeps its own state.
 */
import Mail from 'lucide-react-native/icons/mail';
import { useState } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { debounce } from '@/ui/fields/debounce';
import { Input } from '@/ui/fields/Input';
import { SearchBar } from '@/ui/fields/SearchBar';
import { useFieldFrame } from '@/ui/fields/useFieldFrame';
import { Text } from '@/ui/Text';
import { Page, Sample } from '../Page';

export default function InputsPage() {
  const { colors } = useTheme();
  const [reported, setReported] = useState('');
  const [owned, setOwned] = useState('lighthouse');
  return (
    <Page>
      <Sample title="Search bar: reports when the typing pauses">
        <SearchBar onChangeText={setReported} />
        <Text size="sm">Reported: {reported}</Text>
      </Sample>
      <Sample title="Search bar: the page owns the text">
        <SearchBar value={owned} onChangeText={setOwned} />
        <Text size="sm">Owned: {owned}</Text>
      </Sample>
      <Sample title="Fields">
        <Input label="E-mail" placeholder="name@example.com" leftIcon={<Mail size={18} color={colors.ink500} />} />
        <Input label="Password" secureTextEntry defaultValue="lighthouse" />
        <Input label="With an error" defaultValue="x" error="At least two characters" />
        <Input label="Off" defaultValue="Nothing to change" editable={false} />
        <Input label="Several lines" multiline placeholder="How did it go?" />
      </Sample>
      <Sample title="With suggestions, which the page scrolls to">
        <TownField />
      </Sample>
    </Page>
  );
}

/**
 * Sample data; the names also serve as React keys, so they must differ.
 */
const TOWNS = ['Arkham', 'Dunwich', 'Innsmouth', 'Kingsport'];

/**
 * The frame's props go on the View around both the input and its suggestions, so the two are
 * treated as one field.
 */
function TownField() {
  const frame = useFieldFrame();
  const [found, setFound] = useState<string[]>([]);
  // The state initializer builds the debounced function once; a new one per render would lose
  // track of the pending call. The caller lowercases the text, as just the town is lowercased
  // here: "In" finds Innsmouth and Kingsport. Empty text must be caught first, since includes('')
  // is true for every town.
  const [search] = useState(() =>
    debounce((text: string) => setFound(TOWNS.filter((town) => text && town.toLowerCase().includes(text))), 300),
  );
  return (
    <View {...frame} className="gap-2">
      <Input label="Town" onChangeText={(text) => search(text.toLowerCase())} />
      {found.map((town) => (
        <Text key={town} className="rounded-lg bg-muted p-3">
          {town}
        </Text>
      ))}
    </View>
  );
}

/*
 * Gathers form controls, avatars, small buttons, settings rows and the panel for unsaved changes,
 * each in several states. Two pieces of state make the first Segmented and the Digest switch
 * respond; the other samples have fixed values and handlers that do nothing or are left out. Two
 * links at the end lead to settings screens that the contents page does not list.
 */
import { Link, type Href } from 'expo-router';
import Bell from 'lucide-react-native/icons/bell';
import Globe from 'lucide-react-native/icons/globe';
import Plus from 'lucide-react-native/icons/plus';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { ChoiceChip } from '@/ui/fields/ChoiceChip';
import { Field } from '@/ui/fields/Field';
import { Input } from '@/ui/fields/Input';
import { Segmented } from '@/ui/fields/Segmented';
import { UnsavedChangesPanel } from '@/ui/fields/unsaved/UnsavedChangesBar';
import { formatDate } from '@/ui/format/formatDate';
import { useLocale } from '@/ui/format/useLocale';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { SectionCard } from '@/ui/SectionCard';
import { SettingsGroup } from '@/ui/settings/SettingsGroup';
import { SettingsRow } from '@/ui/settings/SettingsRow';
import { SettingSwitch } from '@/ui/settings/SettingSwitch';
import { SmallButton } from '@/ui/SmallButton';
import { SmallIconButton } from '@/ui/SmallIconButton';
import { Text } from '@/ui/Text';
import { Page, Sample } from '../Page';

/**
 * For samples that need a handler but must stay in the state they show.
 */
const ignore = () => undefined;

/**
 * Some samples are there for their edge cases. The section's extra is the number 0, which a bare
 * truthiness test would take for absent. The avatar name that starts with a fox needs its first
 * character taken by code point, as that emoji fills two UTF-16 units and name[0] would cut it in
 * half. Another avatar gets no name at all.
 */
export default function FormsPage() {
  // Must equal the value of one of the options for a segment to be marked; it starts on the third,
  // Finished. The second Segmented stays without a choice, because its value is fixed at null and
  // its handler drops what is pressed.
  const [status, setStatus] = useState('finished');
  // The switch is controlled: SettingSwitch reports the new value, setOn stores it, and the next
  // render passes it back. Without that round trip it would keep its old position.
  const [isOn, setOn] = useState(true);
  // Passed to formatDate, so the sample date is written in the manner of the current locale.
  const locale = useLocale();

  // In the settings group just the top row carries the first flag, so a row put above Language has
  // to take it over. The three panels cover the pairs of canSave and saving: ready, nothing to
  // save, and a save under way. The casts to Href at the end switch off route checking, so a
  // renamed settings route would not show up as a type error there.
  return (
    <Page>
      <Sample title="Segmented, also without a choice">
        <Segmented
          value={status}
          options={[
            { value: 'planned', label: 'Planned' },
            { value: 'running', label: 'Running' },
            { value: 'finished', label: 'Finished' },
          ]}
          onChange={setStatus}
        />
        <Segmented
          value={null}
          options={[
            { value: 1, label: 'A label far too long for its half' },
            { value: 2, label: 'Short' },
          ]}
          onChange={ignore}
        />
      </Sample>
      <Sample title="SectionCard, with Field">
        <SectionCard title="Seats" extra={0} action={<SmallButton label="Add" onPress={ignore} />}>
          <Field label="Name" required hint="as it stands on the sheet">
            <Input placeholder="Name" />
          </Field>
        </SectionCard>
        <SectionCard>
          <Text>Without a heading</Text>
        </SectionCard>
      </Sample>
      <Sample title="ChoiceChip: plain, active, dashed, both, off" row>
        <ChoiceChip label="Keeper" />
        <ChoiceChip label="Player" active />
        <ChoiceChip label="New" dashed />
        <ChoiceChip label="Custom" active dashed />
        <ChoiceChip label="Taken" disabled />
      </Sample>
      <Sample title="PersonAvatar: initial, emoji, no name, dimmed, larger" row>
        <PersonAvatar name="mira" />
        <PersonAvatar name="🦊 Fox" />
        <PersonAvatar />
        <PersonAvatar name="Kai" dimmed />
        <PersonAvatar name="林" size={40} />
      </Sample>
      <Sample title="SmallButton: outline, primary, ghost, danger, off" row>
        <SmallButton label="Add" icon={Plus} />
        <SmallButton label="Save" variant="primary" />
        <SmallButton label="Edit" variant="ghost" />
        <SmallButton label="Remove" variant="danger" />
        <SmallButton label="Add" disabled />
      </Sample>
      <Sample title="SmallIconButton: plain, danger, outline, primary, off, busy" row>
        <SmallIconButton label="Add" icon={Plus} />
        <SmallIconButton label="Remove" icon={Trash2} variant="danger" />
        <SmallIconButton label="Add" icon={Plus} variant="outline" />
        <SmallIconButton label="Add" icon={Plus} variant="primary" />
        <SmallIconButton label="Add" icon={Plus} disabled />
        <SmallIconButton label="Add" icon={Plus} variant="outline" busy />
      </Sample>
      <Sample title="useLocale, in a date">
        <Text>{formatDate('2026-03-14', locale)}</Text>
      </Sample>
      <Sample title="SettingsGroup and SettingsRow">
        <SettingsGroup label="Appearance" footer="The language of scenarios stays as their authors wrote them.">
          <SettingsRow first icon={Globe} label="Language" value="English" onPress={ignore} />
          <SettingsRow
            icon={Bell}
            label="Digest"
            description="Once a week, what happened to your entries"
            right={<SettingSwitch label="Digest" value={isOn} onValueChange={setOn} />}
          />
          <SettingsRow label="Delete account" destructive onPress={ignore} />
          <SettingsRow label="Version" value="1.0.0" />
        </SettingsGroup>
      </Sample>
      <Sample title="UnsavedChangesPanel: ready, nothing to save yet, saving">
        <UnsavedChangesPanel canSave saving={false} onReset={ignore} onSave={ignore} />
        <UnsavedChangesPanel canSave={false} saving={false} onReset={ignore} onSave={ignore} />
        <UnsavedChangesPanel canSave saving onReset={ignore} onSave={ignore} />
      </Sample>
      <Sample title="LoadingBlock">
        <LoadingBlock />
      </Sample>
      {/* The types know the app's routes only, not the gallery's. */}
      <Link href={'/settings-form' as Href} className="text-base text-primary">
        SettingsFrame with a form that guards its changes
      </Link>
      <Link href={'/settings-gate' as Href} className="text-base text-primary">
        SettingsScreen for a guest
      </Link>
    </Page>
  );
}

import { useRouter, type Href } from 'expo-router';
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { Input } from '@/ui/fields/Input';
import { confirm } from '@/ui/overlay/confirm';
import { ConfirmDialog } from '@/ui/overlay/ConfirmDialog';
import { ConfirmSheet } from '@/ui/overlay/ConfirmSheet';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { OptionSheet } from '@/ui/overlay/OptionSheet';
import { SelectionDialog } from '@/ui/overlay/SelectionDialog';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { Text } from '@/ui/Text';
import { Page, Sample } from '../Page';

type Shown = 'part' | 'full' | 'options' | 'plain' | 'confirm' | 'choice' | 'many' | 'dialog' | 'busy';

export default function SheetsPage() {
  const [shown, setShown] = useState<Shown | null>(null);
  const [size, setSize] = useState<number | null>(2);
  const close = () => setShown(null);
  const opener = (name: Shown, title: string) => (
    <Button variant="outline" onPress={() => setShown(name)}>
      {title}
    </Button>
  );

  return (
    <Page>
      <Sample title="ContentSheet: swipe to the right, back and the cross close it" row>
        {opener('part', 'Part of the screen')}
        {opener('full', 'Full screen')}
      </Sample>
      <Sample title="OptionSheet and ConfirmSheet: the choice runs once the sheet has gone" row>
        {opener('options', 'Options')}
        {opener('plain', 'Options only')}
        {opener('confirm', 'Confirm')}
      </Sample>
      <Sample title="SelectionDialog and ConfirmDialog" row>
        {opener('choice', 'Choose one')}
        {opener('many', 'Choose one of many')}
        {opener('dialog', 'Dialog')}
        {opener('busy', 'Busy dialog')}
      </Sample>
      <Sample title="confirm() and toasts, from anywhere" row>
        <Button variant="outline" onPress={ask}>
          Ask
        </Button>
        <Button variant="outline" onPress={() => showSuccess('Saved')}>
          Success
        </Button>
        <Button variant="outline" onPress={() => showError(new Error('You have already reviewed this scenario.'))}>
          Failure
        </Button>
      </Sample>

      <ContentSheet visible={shown === 'part'} onClose={close} title="The Lighthouse" height="60%">
        <SheetBody />
      </ContentSheet>
      <ContentSheet visible={shown === 'full'} onClose={close} title="Full Description">
        <SheetBody>
          {Array.from({ length: 30 }, (_, index) => (
            <Text key={index}>{index + 1}. The lamp went out at a quarter past two, and nobody had touched it.</Text>
          ))}
        </SheetBody>
      </ContentSheet>
      <OptionSheet
        visible={shown === 'options'}
        onClose={close}
        scene="asleep"
        title="The Lighthouse"
        message="A draft from yesterday is waiting."
        options={[
          { key: 'restore', label: 'Restore it', hint: '1,204 characters', onPress: () => showSuccess('Restored') },
          { key: 'share', label: 'Share it', disabled: true, onPress: close },
          { key: 'delete', label: 'Delete it', destructive: true, onPress: () => setShown('confirm') },
        ]}
      />
      <OptionSheet
        visible={shown === 'plain'}
        onClose={close}
        options={['Newest', 'Best rated', 'Most played'].map((label) => ({
          key: label,
          label,
          onPress: () => showSuccess(label),
        }))}
      />
      <ConfirmSheet
        visible={shown === 'confirm'}
        onClose={close}
        title="Delete the draft?"
        message="This can't be undone."
        confirmLabel="Delete"
        onConfirm={() => showSuccess('Deleted')}
      />
      <SelectionDialog
        visible={shown === 'choice'}
        title="Players"
        options={[1, 2, 3, 4].map((value) => ({ value, label: `${value} at the table` }))}
        selectedValue={size}
        onSelect={(value) => {
          setSize(value);
          close();
        }}
        onClose={close}
      />
      <SelectionDialog
        visible={shown === 'many'}
        title="Year"
        options={Array.from({ length: 40 }, (_, index) => ({ value: 2026 - index, label: `${2026 - index}` }))}
        selectedValue={null}
        onSelect={close}
        onClose={close}
      />
      <ConfirmDialog
        visible={shown === 'dialog'}
        onClose={close}
        title="Delete account"
        message="Type your username to go on."
        confirmLabel="Delete"
        destructive
        confirmDisabled
        onConfirm={close}
      >
        <Input placeholder="Username" />
      </ConfirmDialog>
      <ConfirmDialog
        visible={shown === 'busy'}
        onClose={close}
        title="Sign Out"
        confirmLabel="Confirm"
        isLoading
        onConfirm={close}
      />
    </Page>
  );
}

/** What a sheet has to cope with: a field, another sheet on top, a failure, the way to another screen. */
function SheetBody({ children }: { children?: ReactNode }) {
  const router = useRouter();
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState('');
  return (
    <View className="gap-4">
      <Input label="Remark" value={text} onChangeText={setText} />
      <Button variant="outline" onPress={() => setOpen(true)}>
        Another sheet
      </Button>
      <Button variant="outline" onPress={() => showError(new Error('The service is busy.'))}>
        Fail
      </Button>
      {/* The types know the app's routes only, not the gallery's. */}
      <Button variant="outline" onPress={() => router.push('/buttons' as Href)}>
        Another screen
      </Button>
      {children}
      <ContentSheet visible={isOpen} onClose={() => setOpen(false)} title="Upper sheet" height={300}>
        <Text>Back closes this one only.</Text>
      </ContentSheet>
    </View>
  );
}

async function ask() {
  const isConfirmed = await confirm({ title: 'Leave the table?', message: 'The others go on without you.' });
  showSuccess(isConfirmed ? 'Left' : 'Stayed');
}

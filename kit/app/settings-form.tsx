import { useState } from 'react';
import { Input } from '@/ui/fields/Input';
import { hasChanges } from '@/ui/fields/unsaved/unsavedChanges';
import { UnsavedChangesBar } from '@/ui/fields/unsaved/UnsavedChangesBar';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';

export default function SettingsFormPage() {
  const [initial, setInitial] = useState({ name: 'Mira', bio: '' });
  const [values, setValues] = useState(initial);
  const [isSaving, setSaving] = useState(false);

  function save() {
    setSaving(true);
    setTimeout(() => {
      setInitial(values);
      setSaving(false);
      showSuccess('Saved');
    }, 1000);
  }

  return (
    <SettingsFrame
      title="Profile"
      requireAuth={false}
      footer={
        <UnsavedChangesBar
          dirty={hasChanges(values, initial)}
          canSave={values.name !== ''}
          saving={isSaving}
          onReset={() => setValues(initial)}
          onSave={save}
        />
      }
    >
      <Input label="Name" value={values.name} onChangeText={(name) => setValues({ ...values, name })} />
      <Input label="Bio" multiline value={values.bio} onChangeText={(bio) => setValues({ ...values, bio })} />
    </SettingsFrame>
  );
}

/*
 * Renders a text field and twenty handouts over one store, and checks which inputs are drawn again
 * after a keystroke. The mocked `Input` notes its label in `mockDrawn` at each render and then
 * calls the real one. The list is emptied before each keystroke, so the first render and earlier
 * changes don't count.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import type { Input } from '@/ui/fields/Input';
import { HandoutsField } from '../fields/HandoutsField';
import { createDefaults } from '../model/formDefaults';
import { createScenarioForm } from '../state/createScenarioForm';
import { FormArea } from './FormArea';
import { TextValue } from './TextValue';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockDrawn: (string | undefined)[] = [];
jest.mock('@/ui/fields/Input', () => {
  const actual = jest.requireActual<{ Input: typeof Input }>('@/ui/fields/Input');
  return {
    Input: (props: Parameters<typeof Input>[0]) => {
      mockDrawn.push(props['aria-label']);
      return actual.Input(props);
    },
  };
});

test('a key redraws its own field, however long the form is', async () => {
  const handouts = Array.from({ length: 20 }, (_, index) => ({ key: `ho${index + 1}`, name: 'Part' }));
  const values = { ...createDefaults(false), handouts };
  const form = createScenarioForm(values, { isForeign: false, initialLicenseKey: 'arr' });
  await render(
    <FormArea form={form}>
      <TextValue name="originTitle" label="Title" />
      <HandoutsField />
    </FormArea>,
  );
  // Emptied in place, since the mock keeps pushing to this same array.
  mockDrawn.length = 0;
  await fireEvent.changeText(screen.getByLabelText('Title'), 'Maps');
  expect(mockDrawn).toEqual(['Title']);

  mockDrawn.length = 0;
  await fireEvent.changeText(screen.getByLabelText(/^HO7 HO name/), 'Detective');
  expect(mockDrawn).toEqual([expect.stringMatching(/^HO7 HO name/)]);
  // HO7 is the seventh row, hence index 6; its key must survive the new name.
  expect(form.store.getState().values.handouts[6]).toEqual({ key: 'ho7', name: 'Detective' });
});

import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createDefaults } from '../model/formDefaults';
import { createScenarioForm } from '../state/createScenarioForm';
import type { Step } from './createDrafts';
import { StepActions } from './StepActions';

test('who taps “Preview” twice, as slowly as people do, publishes nothing unseen', async () => {
  jest.useFakeTimers();
  const form = createScenarioForm(createDefaults(false), { isForeign: false, initialLicenseKey: 'arr' });
  const onSubmit = jest.fn();
  const others = { onNext: jest.fn(), onSaveDraft: jest.fn(), onPreview: jest.fn(), isSubmitting: false };
  const at = (step: Step) => (
    <QueryClientProvider client={new QueryClient()}>
      <StepActions form={form} step={step} submitLabel="Publish" onSubmit={onSubmit} {...others} />
    </QueryClientProvider>
  );
  const { rerender } = await render(at(1));
  await rerender(at(2));
  await act(() => jest.advanceTimersByTime(300));
  await fireEvent.press(screen.getByText('Publish'));
  expect(onSubmit).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(300));
  await fireEvent.press(screen.getByText('Publish'));
  expect(onSubmit).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

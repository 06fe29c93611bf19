import type { NavigationAction, Router, StackNavigationState } from 'expo-router';
import type { ParamListBase } from 'expo-router/react-navigation';

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>;

/**
 * Rules for a stack: a page is never opened on top of itself. On a slow phone the second of two taps comes before the
 * first one has brought its page, and people would have to go back twice.
 */
export function openOnce<Action extends NavigationAction>(router: StackRouter<Action>): Partial<StackRouter<Action>> {
  return {
    getStateForAction(state, action, options) {
      const front = state.routes[state.index];
      if (front && action.type === 'PUSH' && isSamePage(front, action.payload)) {
        return { state, affectedRouteKey: front.key };
      }
      return router.getStateForAction(state, action, options);
    },
  };
}

interface Page {
  name?: string;
  params?: object;
}

const isSamePage = (front: Page, wanted: Page = {}) =>
  front.name === wanted.name && JSON.stringify(front.params ?? {}) === JSON.stringify(wanted.params ?? {});

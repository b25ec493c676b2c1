import { Alert, AppState } from 'react-native';
import { ask } from './ask';

test('a question that comes up while the app is in the background waits for the user', async () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.());
  AppState.currentState = 'background';
  const answer = ask('Reminders', undefined, [{ text: 'Later', answer: 'later' }]);
  expect(show).not.toHaveBeenCalled();

  jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active');
  expect(await answer).toBe('later');
});

import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { AppNavigationActions } from './AppNavigationActions';
import { useLeaveScene } from './useLeaveScene';

const Stack = createStackNavigator();
const Other = () => null;
const Payment = () => <button type="button" onClick={useLeaveScene()} />;

test.each([
  ['on top', ['Home', 'Payment'], AppNavigationActions.goBack()],
  [
    'under another one',
    ['Home', 'Payment', 'Text'],
    AppNavigationActions.navigateDispatchRequest(StackActions.pop(2)),
  ],
])('a scene %s is left, and nothing stays over it', (_, names, expected) => {
  const actions: UnknownAction[] = [];
  const store = createStore((state = {}, action: UnknownAction) => {
    actions.push(action);
    return state;
  });
  render(
    <Provider store={store}>
      <NavigationContainer initialState={{ routes: names.map((name) => ({ name })) }}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Other} />
          <Stack.Screen name="Payment" component={Payment} />
          <Stack.Screen name="Text" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.click(screen.getByRole('button', { hidden: true }));
  expect(actions.at(-1)).toEqual(expected);
});

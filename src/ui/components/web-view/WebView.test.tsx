/*
 * Checks the browser side of the web view: which window it listens to, that simulator texts stay
 * plain text, and which addresses it turns down.
 */
import { act, render, screen } from '@testing-library/react';
import { createSimulatorPage } from '~/platform/webView/createSimulatorPage';
import { WebView } from './WebView';

const receive = (source: Window | null, data: unknown) =>
  act(() => {
    window.dispatchEvent(new MessageEvent('message', { source, data }));
  });

const getFrame = () => screen.getByTitle<HTMLIFrameElement>('Web page');

test('only the page in the view is heard', () => {
  const onMessage = jest.fn();
  const onNavigationStateChange = jest.fn();
  const html = createSimulatorPage({
    title: 'Simulator',
    text: 'Signing',
    moveTo: 'https://pkce/',
  });
  render(<WebView source={{ html }} {...{ onMessage, onNavigationStateChange }} />);
  const page = getFrame().contentWindow;
  // Calls made while mounting don't count; the expectations below cover what the messages cause.
  onNavigationStateChange.mockClear();

  // The app's own window sends these two, in the right format, so the sender alone tells them from
  // the page's.
  receive(window, { webView: 'message', data: 'forged' });
  receive(window, { webView: 'move', data: 'https://pkce/?code=forged' });
  receive(page, { webView: 'message', data: 'done' });
  // Sent without a slash after the host, and expected with one below: the address is normalised
  // before it is reported.
  receive(page, { webView: 'move', data: 'https://pkce?code=1' });
  expect(onMessage.mock.calls).toEqual([['done']]);
  expect(onNavigationStateChange.mock.calls).toEqual([
    [{ url: 'https://pkce/?code=1', loading: true }],
  ]);
});

test('no text of a simulator page becomes markup or script', () => {
  const page = createSimulatorPage({
    title: '<script>',
    text: '"<img src=x>"',
    moveTo: 'https://pkce/</script><script>alert(1)',
  });
  // The one match is the page's own script; a title or address that got through as markup would
  // add another.
  expect(page.match(/<script>/g)).toHaveLength(1);
  expect(page).not.toContain('<img');
});

test.each(['javascript:alert(1)', 'data:text/html,x', 'file:///etc/passwd', 'blob:https://a/1'])(
  '%s is refused',
  (uri) => {
    const onError = jest.fn();
    render(<WebView source={{ uri }} onError={onError} />);
    expect(screen.queryByTitle('Web page')).toBeNull();
    expect(onError).toHaveBeenCalledWith({
      code: -1,
      description: 'Refused to open an unsafe address',
    });
  },
);

/*
 * Drives the request hooks against a server whose answers the test releases by hand, so that races
 * between a new key, a reload, a closing screen and a late answer run in a chosen order.
 * `createServer` records the calls as they are sent, the `setUp` functions render a hook on top of
 * it, and a test then settles calls by their index in that order. Timers are fake, so a debounce
 * or a delayed retry passes only when a test advances the clock. The message on show is state
 * outside the hooks and is cleared before each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { simulator } from '@/platform/simulator';
import { replaceTokens } from '../http';
import { flashMessages } from '../messages';
import { BackgroundTab, useHeldInBackgroundTab } from '../navigation/backgroundTab';
import { noteWindow } from '../navigation/openedWindows';
import { type Page, usePagedRequest } from './usePagedRequest';
import { type RequestOptions, useRequest } from './useRequest';
import { useRetryOnReconnect } from './useRetryOnReconnect';
import { useWrite } from './useWrite';

/** A server that answers each request when the test says so. It answers even a cancelled request. */
function createServer<Answer>() {
  // Grows by one entry per request sent and is never emptied, so an index stays valid for the
  // whole test and a wrong number of requests shows up in `asked()`.
  const calls: { asked: string; signal: AbortSignal; settle(outcome: Answer | null | Error): void }[] = [];
  return {
    calls,
    asked: () => calls.map((call) => call.asked),
    load: (asked: string, signal: AbortSignal) =>
      new Promise<Answer | null>((resolve, reject) => {
        calls.push({
          asked,
          signal,
          // An `Error` rejects the request and anything else resolves it. Null resolves too, yet
          // the hooks count it as a failure, so both ways of failing can be tested.
          settle: (outcome) => (outcome instanceof Error ? reject(outcome) : resolve(outcome)),
        });
      }),
    // The async `act` lets the promise callbacks and the state updates they cause finish before
    // the next expectation. An index that was never sent settles nothing, so a missing request is
    // noticed only by what the test expects afterwards.
    settle: (index: number, outcome: Answer | null | Error) => act(async () => calls[index]?.settle(outcome)),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  // A message left by an earlier test would distort the checks on `getCurrent()`. `hide` needs an
  // id, and 0 is passed when nothing is on show.
  flashMessages.hide(flashMessages.getCurrent()?.id ?? 0);
});

test('in a background tab a retry and a changed value wait for the return', () => {
  const retry = jest.fn();
  // The wrapper reads this variable at each render, so a change takes effect only with the next
  // `rerender`.
  let isInBackground = false;
  const { result, rerender } = renderHook(
    (value: string) => {
      useRetryOnReconnect(true, retry);
      return useHeldInBackgroundTab(value);
    },
    {
      initialProps: 'a',
      wrapper: ({ children }: PropsWithChildren) => createElement(BackgroundTab, { value: isInBackground }, children),
    },
  );
  rerender('b');

  isInBackground = true;
  rerender('c');
  // The connection is lost and regained while the tab is in the background. This would cause a
  // retry at once in a visible tab; here it is only remembered.
  for (const isConnected of [false, true]) act(() => simulator.write('connectivity', { isConnected }));
  expect([retry.mock.calls.length, result.current]).toEqual([0, 'b']);

  // The loop assigns to the outer variable, so the tab returns, leaves and returns again. The
  // count of one shows that the remembered retry is used up by the first return.
  for (isInBackground of [false, true, false]) rerender('c');
  expect([retry.mock.calls.length, result.current]).toEqual([1, 'c']);
});

describe('useRequest', () => {
  function setUp(initialProps: RequestOptions<string>) {
    const server = createServer<string>();
    // `String` turns the key into the text that the server records: both 'a' and ['a'] are
    // recorded as 'a'.
    const hook = renderHook(
      (options: RequestOptions<string>) => useRequest((signal) => server.load(String(options.key), signal), options),
      { initialProps },
    );
    return { server, ...hook };
  }

  test('a read that has failed is asked again when the network is back, and shows as loading meanwhile', async () => {
    const { server, result } = setUp({ key: ['a'] });
    // Null stands for a failed read, which is what makes the hook ask again once the connection is
    // back.
    await server.settle(0, null);
    for (const isConnected of [false, true]) act(() => simulator.write('connectivity', { isConnected }));
    expect(result.current).toMatchObject({ isLoading: true, hasFailed: false });

    await server.settle(1, 'A');
    expect(result.current).toMatchObject({ data: 'A', isLoading: false, hasFailed: false });
  });

  test("a read that was cut while the app was away is asked again after the app's return", async () => {
    // Collects the listeners that the hook registers, so that the test can play the app's move to
    // the background and back by calling them.
    const changes: ((state: AppStateStatus) => void)[] = [];
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      changes.push(listener);
      return { remove: () => {} };
    });
    const { server } = setUp({ key: 'a' });
    for (const state of ['background', 'active'] as const) for (const change of changes) change(state);
    // The failure arrives only after the app is active again, so the return itself cannot trigger
    // the retry. The hook has to remember that the app was away while this read was under way.
    await server.settle(0, new Error('Network request failed'));
    expect(server.asked()).toEqual(['a']);
    // The retry is not immediate: nothing has been sent right after the failure, and the second
    // request goes out within the next second.
    act(() => jest.advanceTimersByTime(1000));
    expect(server.asked()).toEqual(['a', 'a']);
  });

  // The columns are the case's name, the key set in the background, whether `reload` is called
  // there, and the requests expected in the end. In the case 'both', the new key and the reload
  // merge into a single request for 'b'.
  test.each([
    ['a new key', 'b', false, ['a', 'b']],
    ['a reload', 'a', true, ['a', 'a']],
    ['both', 'b', true, ['a', 'b']],
    ['neither', 'a', false, ['a']],
  ])('a background tab keeps its answer, and asks once on its return for %s', async (_, key, reloads, asked) => {
    const server = createServer<string>();
    let isInBackground = false;
    const { result, rerender } = renderHook(
      (key: string) => useRequest((signal) => server.load(key, signal), { key }),
      {
        initialProps: 'a',
        wrapper: ({ children }: PropsWithChildren) => createElement(BackgroundTab, { value: isInBackground }, children),
      },
    );
    await server.settle(0, 'A');

    isInBackground = true;
    rerender(key);
    if (reloads) await act(result.current.reload);
    // Neither the new key nor the reload has sent anything yet, and the old answer shows without a
    // spinner.
    expect([server.asked(), result.current.data, result.current.isLoading]).toEqual([['a'], 'A', false]);

    isInBackground = false;
    rerender(key);
    expect(server.asked()).toEqual(asked);
  });

  test('a superseded request is cancelled, and its late answer changes nothing', async () => {
    const onSuccess = jest.fn();
    const { server, result, rerender } = setUp({ key: ['a'], onSuccess });
    // A new array with equal content is the same key. If keys were compared by identity, this
    // render would send a request of its own and the list of signals below would have three
    // entries.
    rerender({ key: ['a'], onSuccess });
    rerender({ key: ['b'], onSuccess });
    expect(server.calls.map(({ signal }) => signal.aborted)).toEqual([true, false]);

    await server.settle(1, 'B');
    // The older request answers last, which is the dangerous order: without a check on arrival,
    // 'A' would overwrite 'B' and `onSuccess` would run twice.
    await server.settle(0, 'A');
    expect(result.current).toMatchObject({ data: 'B', isLoading: false });
    expect(onSuccess.mock.calls).toEqual([['B']]);
  });

  test('only the key that rests is asked for', async () => {
    const { server, result, rerender } = setUp({ key: 'a', debounce: 300 });
    await act(() => jest.advanceTimersByTimeAsync(299));
    rerender({ key: 'ab', debounce: 300 });
    // By now 598 ms have passed, but only 299 since the key became 'ab', because the new key
    // started the wait again. One more millisecond completes the 300. The wait already counts as
    // loading.
    await act(() => jest.advanceTimersByTimeAsync(299));
    expect([server.asked(), result.current.isLoading]).toEqual([[], true]);
    await act(() => jest.advanceTimersByTimeAsync(1));
    expect(server.asked()).toEqual(['ab']);
  });

  test.each([
    [false, undefined],
    [true, 'A'],
  ])('with keepPreviousData %s, a new key shows %s until its own outcome', async (keepPreviousData, meanwhile) => {
    const { server, result, rerender } = setUp({ key: 'a', keepPreviousData });
    await server.settle(0, 'A');
    rerender({ key: 'b', keepPreviousData });
    expect(result.current).toMatchObject({ data: meanwhile, isLoading: true });
    // The old answer is kept only to bridge the wait. Once 'b' has failed, 'A' must go, or it
    // would pass for the answer to 'b'.
    await server.settle(1, null);
    expect(result.current).toMatchObject({ data: undefined, isLoading: false, hasFailed: true });
  });

  // The old answer survives the failure only if the key is unchanged and `keepPreviousData` is
  // set. Each of the other two rows breaks one of these conditions.
  test.each([
    ['a', true, 'A'],
    ['b', true, undefined],
    ['a', false, undefined],
  ])('enabled again with key %s and keepPreviousData %s, a failure leaves %s', async (key, keepPreviousData, left) => {
    const { server, result, rerender } = setUp({ key: 'a', keepPreviousData });
    await server.settle(0, 'A');
    rerender({ key: 'a', keepPreviousData, enabled: false });
    // Enabling the hook again sends a second request even for the same key, which is why index 1
    // exists in all three cases.
    rerender({ key, keepPreviousData });
    await server.settle(1, null);
    expect(result.current).toMatchObject({ data: left, isLoading: false, hasFailed: true });
  });

  test('a new revision asks again and keeps the answer, which outlasts a pause and a failure but no other key', async () => {
    const { server, result, rerender } = setUp({ key: 'a', revision: 1 });
    await server.settle(0, 'A');
    // A revision says that the same data may have changed, so the old answer still fits and stays
    // on screen, unlike after a change of key.
    rerender({ key: 'a', revision: 2 });
    expect(result.current).toMatchObject({ data: 'A', isLoading: true });
    await server.settle(1, null);
    rerender({ key: 'a', revision: 2, enabled: false });
    expect(result.current).toMatchObject({ data: 'A', isLoading: false });
    // The hook is disabled, so no request or failure could clear the data here: the change of key
    // alone does it.
    rerender({ key: 'b', revision: 2, enabled: false });
    expect(result.current.data).toBeUndefined();
  });

  test('a reload from an earlier render asks for the present key, and keeps the data when it fails', async () => {
    const { server, result, rerender } = setUp({ key: 'a' });
    // Keeps the function from the first render, as a callback created back then would. It must not
    // stay bound to 'a'.
    const { reload } = result.current;
    rerender({ key: 'b' });
    await server.settle(1, 'B');

    act(() => void reload());
    // A reload over existing data reports `isRefreshing` and not `isLoading`, so a screen can keep
    // its rows in view.
    expect(result.current).toMatchObject({ data: 'B', isLoading: false, isRefreshing: true });
    const error = new Error('refused');
    await server.settle(2, error);
    expect(server.asked()).toEqual(['a', 'b', 'b']);
    expect(result.current).toMatchObject({ data: 'B', error, isRefreshing: false });
  });

  test('a row that is deleted during a refresh does not come back with its older answer', async () => {
    const { server, result } = setUp({ key: 'a' });
    await server.settle(0, 'old');
    act(() => void result.current.reload());
    // Changes the data while the reload is under way. That request was sent before the change, so
    // its answer may still hold the old state and is dropped.
    act(() => result.current.setData(() => 'changed'));
    await server.settle(1, 'old');
    expect(result.current.data).toBe('changed');
    // The dropped answer is made up for by a third request, sent after the change, whose answer
    // may replace the local data.
    await server.settle(2, 'new');
    expect(result.current).toMatchObject({ data: 'new', isRefreshing: false });
  });

  test("what a disabled request keeps goes once it may not be kept: the last user's rows, say", async () => {
    const { server, result, rerender } = setUp({ key: 'a', keepPreviousData: true });
    await server.settle(0, 'A');
    rerender({ key: 'a', keepPreviousData: true, enabled: false });
    expect(result.current.data).toBe('A');
    // Only `keepPreviousData` changes here. A disabled hook must react to that as well, since no
    // later answer will replace what it holds.
    rerender({ key: 'a', keepPreviousData: false, enabled: false });
    expect(result.current.data).toBeUndefined();
  });

  test('nothing is asked while disabled or after closing', async () => {
    const { server, result, rerender, unmount } = setUp({ key: 'a', enabled: false });
    await act(result.current.reload);
    expect([server.asked(), result.current.isLoading]).toEqual([[], false]);

    rerender({ key: 'a' });
    unmount();
    await act(result.current.reload);
    // The single entry is the request sent on enabling, cancelled by the unmount. Neither of the
    // two reloads has added one.
    expect(server.calls.map(({ signal }) => signal.aborted)).toEqual([true]);
  });
});

describe('usePagedRequest', () => {
  async function setUp() {
    const server = createServer<Page<number>>();
    const hook = renderHook(
      (key: string) =>
        usePagedRequest((page, signal) => server.load(`${key}${page}`, signal), { key, idOf: (row) => row }),
      { initialProps: 'a' },
    );
    await server.settle(0, { rows: [1, 2], hasMore: true });
    // Looks up `result.current` at the time of the call, so that `loadMore` comes from the latest
    // render and not from the first.
    return { server, loadMore: () => act(() => void hook.result.current.loadMore()), ...hook };
  }

  test.each([null, new Error('refused')])(
    'a later page that gives %s keeps the rows and is asked again',
    async (failure) => {
      const { server, result, loadMore } = await setUp();
      loadMore();
      // The second call comes while page 2 is under way and must not send it again. The final list
      // of requests has 'a2' twice only because the first attempt failed.
      loadMore();
      expect(result.current.isLoadingMore).toBe(true);
      await server.settle(1, failure);
      // `hasFailed` stays false since the first page is still there to show, and `hasMore` stays
      // true so that the page can be asked for again.
      expect(result.current).toMatchObject({ rows: [1, 2], hasMore: true, isLoadingMore: false, hasFailed: false });

      loadMore();
      // Row 2 arrives again, as happens when rows shift between pages, and is listed once: [1, 2]
      // and [2, 3] give [1, 2, 3]. As `hasMore` is now false, the next `loadMore` sends nothing.
      await server.settle(2, { rows: [2, 3], hasMore: false });
      loadMore();
      expect(result.current.rows).toEqual([1, 2, 3]);
      expect(server.asked()).toEqual(['a1', 'a2', 'a2']);
    },
  );

  test('a new revision keeps the rows until the first page replaces them all', async () => {
    const server = createServer<Page<number>>();
    const { result, rerender } = renderHook(
      (revision: number) => usePagedRequest((page, signal) => server.load(`${page}`, signal), { revision }),
      { initialProps: 0 },
    );
    await server.settle(0, { rows: [1], hasMore: true });
    act(() => void result.current.loadMore());
    await server.settle(1, { rows: [2], hasMore: true });

    rerender(1);
    expect(result.current.rows).toEqual([1, 2]);
    // Two pages were loaded, but only the first is asked for again. Its rows replace both, so [1,
    // 2] becomes [3] and paging continues from there.
    await server.settle(2, { rows: [3], hasMore: true });
    expect(result.current.rows).toEqual([3]);
    expect(server.asked()).toEqual(['1', '2', '1']);
  });

  test.each(['a new key', 'a reload'])('%s drops the later page that is under way', async (change) => {
    const { server, result, rerender, loadMore } = await setUp();
    loadMore();
    if (change === 'a reload') act(() => void result.current.reload());
    else rerender('b');

    // Index 1 is the later page of the old list and index 2 the new first page, whichever change
    // was made. The old page answers last and may neither append row 3 nor end the new list with
    // its `hasMore: false`.
    await server.settle(2, { rows: [7], hasMore: true });
    await server.settle(1, { rows: [3], hasMore: false });
    expect(result.current).toMatchObject({ rows: [7], hasMore: true, isLoadingMore: false });
  });
});

describe('useWrite', () => {
  function setUp(secondCall?: Parameters<typeof useWrite>[0]) {
    const server = createServer<string>();
    const onDone = jest.fn();
    const hook = renderHook(() => useWrite<string>(secondCall));
    const run = (name: string) =>
      act(() => {
        void hook.result.current.run((signal) => server.load(name, signal), { name, onDone, failureMessage: 'Failed' });
      });
    return { server, onDone, run, ...hook };
  }

  // The calls are a, a and b, made while the first is unanswered. 'ignored' drops the later two,
  // 'supersedes' sends all but hears only the last, and 'runsAlongside' drops just the repeated
  // name.
  test.each([
    ['ignored', ['a'], ['a']],
    ['supersedes', ['a', 'a', 'b'], ['b']],
    ['runsAlongside', ['a', 'b'], ['a', 'b']],
  ] as const)('a second call that is "%s" sends %j and hears of %j', async (secondCall, sent, heard) => {
    const { server, onDone, run, result } = setUp(secondCall);
    for (const name of ['a', 'a', 'b']) run(name);
    expect(result.current.isBusy).toBe(true);

    // Settles the requests in the order they were sent, superseded ones included, so `onDone`
    // would hear an outdated answer if the hook let it through.
    for (const [index, name] of server.asked().entries()) await server.settle(index, name);
    expect(server.asked()).toEqual(sent);
    expect(onDone.mock.calls.flat()).toEqual(heard);
    expect(result.current.isBusy).toBe(false);
  });

  test('of choices made one after another the last is sent last, and only it is heard', async () => {
    const { server, onDone, run, result } = setUp('latestLast');
    for (let choice = 0; choice < 3; choice++) run('a');
    expect(server.asked()).toEqual(['a']);

    // The first choice has to end before another is sent, so that the server cannot carry them out
    // in the wrong order. Its failure still lets the next one go, and is not told, because a newer
    // choice has replaced it.
    await server.settle(0, new Error('refused'));
    // Three choices make two requests: the one still waiting when the third was made is never
    // sent.
    expect(server.asked()).toEqual(['a', 'a']);
    await server.settle(1, 'saved');
    expect(onDone.mock.calls).toEqual([['saved']]);
    expect([flashMessages.getCurrent()?.message, result.current.isBusy]).toEqual([undefined, false]);
  });

  test.each([
    ['a visitor signs in or a user signs out', 0, undefined],
    ['nobody does', 1, 'Failed'],
  ])('when %s, the work sends %i further requests, and its failure says %s', async (who, further, message) => {
    // Rejects whenever it is called, so a request that `step` lets through shows up both in the
    // count and as a failure.
    const send = jest.fn().mockRejectedValue(new Error('refused'));
    const onError = jest.fn();
    const { result } = renderHook(() => useWrite());
    const outcome = await act(() =>
      result.current.run(
        async (_signal, step) => {
          // Replaces the sign-in in the middle of the work. `step` then throws before it calls
          // `send`, so nothing is sent with another user's token, and the failure is kept from
          // `onError` and the user.
          if (who !== 'nobody does') await replaceTokens(null);
          await step(send);
        },
        { failureMessage: 'Failed', onError },
      ),
    );
    expect([send.mock.calls.length, onError.mock.calls.length]).toEqual([further, further]);
    // `run` gives undefined when the sign-in has changed, so a caller can tell this from an
    // ordinary failure, which does give an outcome.
    expect(outcome === undefined).toBe(further === 0);
    expect(flashMessages.getCurrent()?.message).toBe(message);
  });

  test('after its screen has closed, a failure is still told, and a success leads nowhere', async () => {
    // Two writes must be under way when the screen closes, one to succeed and one to fail, hence
    // 'runsAlongside'.
    const { server, onDone, run, unmount } = setUp('runsAlongside');
    run('a');
    run('b');
    unmount();
    await server.settle(0, 'saved');
    await server.settle(1, new Error('refused'));
    expect(onDone).not.toHaveBeenCalled();
    expect(flashMessages.getCurrent()?.message).toBe('Failed');
  });

  // The middle column acts between sending and answer. `noteWindow` notes an opened window and
  // returns the function that notes its closing, so `noteWindow()()` opens and closes one, while
  // plain `noteWindow` leaves it open.
  test.each([
    ['from the window that it was sent from', () => {}, 1],
    ['once a window opened since has closed', () => noteWindow()(), 1],
    ['over or under no window that the user has opened since', noteWindow, 0],
  ])('an answer leads on %s', async (_, goOn, times) => {
    const { server, result } = setUp();
    const leadOn = jest.fn();
    // This window is open before the write is sent, so it is where the write comes from and must
    // not stop `leadOn`.
    noteWindow();
    act(() => void result.current.run((signal) => server.load('a', signal), { leadOn }));
    goOn();
    await server.settle(0, 'saved');
    expect(leadOn).toHaveBeenCalledTimes(times);
  });

  test('nobody is told of a failed sign-in whose screen has closed', async () => {
    const { server, result, unmount } = setUp();
    // `changesSignIn` reverses the rule for other writes, whose failure is told even after the
    // screen has closed: a wrong password matters only to someone still on the sign-in screen.
    const report = { failureMessage: 'Wrong password', changesSignIn: true };
    act(() => void result.current.run((signal) => server.load('a', signal), report));
    unmount();
    await server.settle(0, new Error('refused'));
    expect(flashMessages.getCurrent()?.message).toBeUndefined();
  });
});

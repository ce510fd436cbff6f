const ADDRESS = 'https://dc.services.visualstudio.com/v2/track';
const SEND_INTERVAL = 15_000;
const MAX_WAITING = 200;

/** The key of demo data: it belongs to nobody, so nothing is sent under it. */
const NOBODY = '00000000-0000-0000-0000-000000000000';

/** Gathers messages for a while; those that could not be sent wait for the next time. */
export function createTelemetryQueue(instrumentationKey: string) {
  let waiting: object[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  const schedule = () => {
    timer ??= setTimeout(flush, SEND_INTERVAL);
  };

  const keep = (messages: object[]) => {
    waiting = [...messages, ...waiting].slice(-MAX_WAITING);
    schedule();
  };

  const flush = async () => {
    clearTimeout(timer);
    timer = undefined;
    const messages = waiting;
    waiting = [];
    if (messages.length === 0) {
      return;
    }
    try {
      const response = await fetch(ADDRESS, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(messages),
      });
      if (response.status === 429 || response.status >= 500) {
        keep(messages);
      }
    } catch {
      keep(messages);
    }
  };

  return {
    add(message: object) {
      if (instrumentationKey === NOBODY) {
        return;
      }
      waiting = [...waiting, message].slice(-MAX_WAITING);
      schedule();
    },
    flush,
  };
}

import { escapeHtml } from './escapeHtml';

type SimulatorPage = {
  title: string;
  text: string;
  /** Where the page moves to after its delay, as a provider's page does when the customer is done. */
  moveTo?: string;
};

/** In milliseconds. */
const DELAY = 3000;

/** A page of the app's own that stands for a provider's, in demo mode and tests. */
export const createSimulatorPage = ({ title, text, moveTo }: SimulatorPage) => {
  const address = moveTo && JSON.stringify(moveTo).replace(/</g, '\\u003c');
  // In a browser nobody sees where a frame goes, so there the page reports it.
  const script = `<script>
      setTimeout(function () {
        try {
          if (window.reportMove) window.reportMove(${address});
          else window.location.href = ${address};
        } catch (error) {
          var text = document.getElementById('text');
          text.textContent = error.message;
          text.style.color = 'red';
        }
      }, ${DELAY});
    </script>`;
  return `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1.0" />
    <title>${escapeHtml(title)}</title>
    <style>
      body { font-family: sans-serif; text-align: center; margin: 25px; overflow-wrap: anywhere; }
    </style>
  </head>
  <body>
    <p id="text">${escapeHtml(text)}</p>
    ${address ? script : ''}
  </body>
</html>`;
};

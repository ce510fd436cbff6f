import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const TermsSceneRenderingMockDK: SceneRendering = {
  id: 'TERMS',
  type: SceneType.TERMS,
  contextModel: {
    header: 'Ny funksjon i mobilbanken – og hva den krever av sikkerhet',
    body: [
      '<p>Hei! Les sikkerhetskravene nedenfor før du tar i bruk den nye funksjonen.</p>',
      '<p>Mobilbanken er personlig. <b>Del aldri koden din med andre</b>, heller ikke med oss.</p>',
      '<ul>',
      '<li>Bruk skjermlås på telefonen.</li>',
      '<li>Hold telefonen og appen oppdatert.</li>',
      '<li>Ring oss med en gang hvis du mister telefonen.</li>',
      '</ul>',
      '<p>Banken kan sperre tilgangen hvis vi mistenker misbruk.</p>',
    ].join(''),
    acceptButtonText: 'Accepter',
    version: '1.0.0',
  },
};
export const TermsSceneRenderingMockFO = TermsSceneRenderingMockDK;
export const TermsSceneRenderingMockNO = TermsSceneRenderingMockDK;
export const TermsSceneRenderingMockSE = TermsSceneRenderingMockDK;

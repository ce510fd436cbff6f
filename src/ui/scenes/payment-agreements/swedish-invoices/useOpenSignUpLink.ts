import { useQueryClient } from '@tanstack/react-query';
import { listEInvoiceSeAgreementCreditorsQueryCategory } from '~/api/queries/eInvoices/useListEInvoiceSeAgreementCreditors';
import type { EInvoiceSeSignupLink } from '~/api/types/eInvoices';
import { assertExists } from '~/base/assertExists';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { WebviewContentType } from '~/ui/views/web-content/WebviewContentConfig';

const WEB_ADDRESS = /^https?:\/\//i;

/** Opens a creditor's own page, and resolves when the customer leaves it. */
export const useOpenSignUpLink = () => {
  const queryClient = useQueryClient();
  const { navigateRequest } = useAppNavigation();
  return async ({ signUpLink, useTicket, ticket }: EInvoiceSeSignupLink, headerTitle: string) => {
    assertExists(signUpLink, 'Expected signup link to be defined');
    assertExists(ticket, 'Expected signup ticket to be defined');
    // The page that posts the form belongs to the app: no script may become its target.
    if (!WEB_ADDRESS.test(signUpLink)) {
      throw new Error('Expected the signup link to be a web address');
    }
    await new Promise<void>((resolve) => {
      // Each time: the customer may return to the page from what a link has opened over it.
      const onBlur = () => {
        void queryClient.invalidateQueries({
          queryKey: [listEInvoiceSeAgreementCreditorsQueryCategory],
        });
        resolve();
      };
      navigateRequest(
        MutedSceneProcedures.webviewContentHubSpokeScene({
          headerTitle,
          onBlur,
          config: {
            uri: signUpLink,
            type: WebviewContentType.POST_FORM,
            ...(useTicket && {
              payload: [
                { key: 'ticket', value: ticket },
                { key: 'cert', value: '' },
              ],
            }),
          },
        }),
      );
    });
  };
};

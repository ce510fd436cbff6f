export type ApplePayLabel =
  | 'cardsViewHeaderTitle'
  | 'cardsViewBodyText'
  | 'closeButtonLabel'
  | 'successViewHeaderTitle'
  | 'successViewTitle'
  | 'successViewBody1'
  | 'successViewBody2';

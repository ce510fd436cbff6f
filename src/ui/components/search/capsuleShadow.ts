import { createDropShadow } from '~/ui/components/layout/createDropShadow';

/** Of everything round and white in a search header. */
export const capsuleShadow = createDropShadow({
  shadowOffset: { width: 0, height: 2 },
  shadowRadius: 3,
  shadowOpacity: 0.18,
});

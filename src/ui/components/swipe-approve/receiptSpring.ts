import { springConfig } from '~/ui/components/animation/springConfig';

export const receiptSpring = springConfig({ stiffness: 500, damping: 800, mass: 3 });

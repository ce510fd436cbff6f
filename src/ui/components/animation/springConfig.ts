type SpringParameters = { mass?: number; damping?: number; stiffness?: number };

/**
 * Animation libraries disagree about what a spring does that is not fully described, so every
 * spring of the app names all three of its parameters. More damping than the spring needs to stand
 * still at its target makes it no slower.
 */
export const springConfig = <Config extends SpringParameters>(stated?: Config) => {
  'worklet';
  return { mass: 1, damping: 10, stiffness: 100, ...stated };
};

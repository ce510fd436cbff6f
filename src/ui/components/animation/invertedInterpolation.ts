/** Shows one thing as far as another is hidden. */
export const invertedInterpolation = { inputRange: [0, 1], outputRange: [1, 0] };

import { Button, type ButtonProps } from './Button';

export const SceneSubmitButton = ({ style, ...buttonProps }: ButtonProps) => (
  <Button type="submit" {...buttonProps} style={[{ marginHorizontal: 10 }, style]} />
);

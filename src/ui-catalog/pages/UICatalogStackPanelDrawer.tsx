/*
 * Hosts StackPanelDrawerView inside a Form whose brand value starts undefined and whose submit
 * handler does nothing.
 */
import { Form } from '~/ui/components/form/adapter/Form';
import { StackPanelDrawerView } from './stack-panel-drawer/StackPanelDrawerView';

const initialValues = { brand: undefined };

export const UICatalogStackPanelDrawer = () => (
  <Form initialValues={initialValues} onSubmit={() => undefined}>
    {() => <StackPanelDrawerView />}
  </Form>
);

import { useForm } from 'react-hook-form';

import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { createFieldsFromWidgets } from './createFieldsFromWidgets';
import { FormBuilder } from './FormBuilder';
import { FormScrollView } from './FormScrollView';

const text = { widget: 'string' };
const fields = createFieldsFromWidgets({
  country: {
    widget: 'choice',
    title: 'Country',
    enum: ['', 'CZ', 'SK'],
    enum_titles: ['', 'Czechia', 'Slovakia'],
    attr: { required: true, errors: { required: 'Please fill this in' } },
  },
  ...Object.fromEntries(['First', 'Second', 'Third', 'Fourth', 'Fifth'].map((title) => [title, { ...text, title }])),
});

/** Scroll to the end and press the button: the wrong choice comes back into view. */
export default function Scrolling() {
  const form = useForm();
  return (
    <Box h={300} borderWidth="s1" borderColor="divider.light">
      <FormScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
        <FormBuilder form={form} fields={fields} />
        <Button onPress={form.handleSubmit(() => undefined)} testID="send">
          Send
        </Button>
      </FormScrollView>
    </Box>
  );
}

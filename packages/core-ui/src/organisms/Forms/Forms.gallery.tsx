import { useQuery } from '@tanstack/react-query';
import { useForm } from 'react-hook-form';

import { Button } from '../../atoms/Button';
import { FormSection } from '../../molecules/FormSection';
import { FormBuilder } from './FormBuilder';
import { readFormSchema } from './readFormSchema';

const { searchParams } = new URL(window.location.href);
const shop = searchParams.get('shop') ?? 'en';
const wanted = searchParams.get('form')?.split(',');
const ACCOUNT = ['login', 'registration', 'forgottenPassword', 'setNewPassword', 'stockAlert'];

async function fetchSchemas(): Promise<Record<string, string>> {
  const query = `{
    formSchema { ${ACCOUNT.join(' ')} address raffleRegistration }
    checkout { contactForm { schema } }
  }`;
  const headers = { 'content-type': 'application/json' };
  const response = await fetch(`/${shop}/graphql/`, { method: 'POST', headers, body: JSON.stringify({ query }) });
  const { data } = await response.json();
  return { ...data.formSchema, contactForm: data.checkout?.contactForm?.schema };
}

function Exhibit({ name, text }: { name: string; text: string }) {
  const isNestedForm = name === 'address' || name === 'contactForm';
  const schema = readFormSchema(text, { isNestedForm });
  const form = useForm({ defaultValues: schema?.defaultValues, shouldUnregister: true });
  return (
    <FormSection title={name}>
      <FormBuilder form={form} fields={schema?.fields ?? []} isNewPassword={name !== 'login'} />
      <Button onPress={form.handleSubmit((values) => console.info(JSON.stringify(values)))} testID={`send-${name}`}>
        Send
      </Button>
    </FormSection>
  );
}

/** The forms of the sample shop; `?shop=ro&form=address` chooses a country and a form. */
export default function Forms() {
  const { data = {} } = useQuery({ queryKey: ['schemas'], queryFn: fetchSchemas });
  return Object.entries(data)
    .filter(([name, text]) => text && (wanted?.includes(name) ?? true))
    .map(([name, text]) => <Exhibit key={name} name={name} text={text} />);
}

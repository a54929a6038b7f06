/*
 * Holds the wording of the beta programme, a component for each chapter, so that the panel only
 * has to put them in order. The chapters take no props and keep no state; their look comes from
 * the shared parts. The questions at the end are the exception in how they are built: most come
 * from a list, and one is written out.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { Text } from '@/components/text/Text';
import { Typography } from '@/theme';
import { FeedbackAddress, Paragraph, Point, Section } from './parts';

export const WhatItIs = () => (
  <Section title="What is the Zavlo Beta Testing?">
    <Paragraph>
      The programme lets you try new storefront themes and features before everyone else. What you report and suggest makes the themes better before they are
      launched.
    </Paragraph>
  </Section>
);

/**
 * The labels bring their own colon; Point adds just the space after them.
 */
export const WhyJointheBetaProgram = () => (
  <Section title="Why Join the Beta Program?">
    <Paragraph>Here’s why you should sign up:</Paragraph>
    <Point label="Early Access:">Be among the first to try the new themes.</Point>
    <Point label="Incentives:">Get discounts on new themes, a budget for Instagram ads or messaging credits.</Point>
    <Point label="Influence the Product:">Your feedback shapes the themes.</Point>
  </Section>
);

export const WhatToExpect = () => (
  <Section title="What to Expect:">
    <Paragraph>The beta themes will soon be open to all merchants.</Paragraph>
    <Paragraph>These themes are still in development, so you might encounter:</Paragraph>
    <Point>Minor bugs or missing features.</Point>
    <Point>Changes of the design during testing.</Point>
  </Section>
);

/**
 * The numbers are written by hand, as Point doesn't count. A step that is added or moved needs the
 * marks after it changed too.
 */
export const HowItWorks = () => (
  <Section title="How It Works:">
    <Point mark="1." label="Choose a Beta Theme:">
      Pick a new design for your store.
    </Point>
    <Point mark="2." label="Customise and Explore:">
      Set it up on your store and look around.
    </Point>
    <Point mark="3." label="Share Feedback:">
      Tell us what works and what should be better.
    </Point>
  </Section>
);

export const HowtoGiveFeedback = () => (
  <Section title="How to Give Feedback:">
    <Point mark="1.">
      Use the feedback form or write to <FeedbackAddress />
    </Point>
    <Point mark="2.">Join the beta testers’ WhatsApp group.</Point>
  </Section>
);

/**
 * Each question is also the React key of its entry, so no two may be the same. The answers are
 * plain strings; one that needs a component inside it, such as FeedbackAddress, is written out
 * below the list instead.
 */
const questions = [
  {
    question: 'What happens after the beta testing?',
    answer: 'Your store returns to the default theme, unless you bought a theme at a discount. The themes then go on sale to everyone.',
  },
  { question: 'How will I know that the themes are live?', answer: 'We will send you an e-mail or a notice in the app.' },
  { question: 'Has the default theme changed?', answer: 'Yes, its checkout, about-us and account pages are better now.' },
  { question: 'How many themes can I buy?', answer: 'As many as you like.' },
  { question: 'Can I leave the programme?', answer: 'Yes. Just ask our support.' },
];

/**
 * A divider follows every entry of the list, even the last, because the written-out question comes
 * after it. Fragment is spelled out since its short form can't take a key.
 */
export const FrequentlyAskedQuestions = () => (
  <Section title="Frequently Asked Questions">
    {questions.map(({ question, answer }) => (
      <Fragment key={question}>
        <Answer question={question}>{answer}</Answer>
        <Divider />
      </Fragment>
    ))}
    <Answer question="What should I do about a bug or an issue?">
      Tell the WhatsApp group or write to <FeedbackAddress />. Bugs are expected during testing, and we fix them quickly.
    </Answer>
  </Section>
);

/**
 * May stand below the component that uses it, as it is looked up only on rendering, when the whole
 * module has run. The answer is nested in the same Text as its "A:", so both flow as one
 * paragraph, with an address inside it as well.
 */
const Answer = ({ question, children }: { question: string; children: ReactNode }) => (
  <View style={styles.answer}>
    <Text style={Typography.bodyMediumMedium}>Q: {question}</Text>
    <Text style={Typography.bodyMedium}>
      <Text style={Typography.bodyMediumBold}>A: </Text>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({ answer: { gap: 4, paddingVertical: 4 } });

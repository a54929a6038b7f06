/*
 * Draws the card that announces the yearly report and keeps the page behind it. A press on the
 * card sets the flag that shows `Wrapped2024Modal`, which gets the setter to hide itself again.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { YearInReview } from '@/assets/pictures/YearInReview';
import { GradientCard } from '@/components/display/GradientCard';
import type { WrappedEntry } from '../logic/offers';
import { Wrapped2024Modal } from './Wrapped2024Modal';

interface Wrapped2024CarouselCardProps {
  wrapped: WrappedEntry;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Tells that the report on the shop's year is there. */
export function Wrapped2024CarouselCard({ wrapped, containerStyle }: Wrapped2024CarouselCardProps) {
  // Held by the card, so the page goes when the card is taken away. Closing only hides the modal,
  // which stays mounted and keeps its own state.
  const [modalVisible, setModalVisible] = useState(false);
  return (
    <>
      <GradientCard
        title="Zavlo Wrapped 2024 is Ready!"
        description="Find out how well your business did and figure out your Zavlo persona for the year!"
        action="View Zavlo wrapped 2024"
        picture={<YearInReview width={76} height={76} />}
        colors={['#031A15', '#0B6B44']}
        handlePress={() => setModalVisible(true)}
        containerStyle={containerStyle}
      />
      <Wrapped2024Modal modalVisible={modalVisible} setModalVisible={setModalVisible} wrapped={wrapped} />
    </>
  );
}

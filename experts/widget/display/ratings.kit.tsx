/*
 * Samples of the rating views: stars to press, averages with and without a count, and a review
 * with a reply.
 */
import { useState } from 'react';
import { FiveStarRating, Ratings, Review } from './ratings';

/**
 * `FiveStarRating` keeps no value of its own, so this wrapper holds it. Without the state a tap
 * would leave the stars as they were.
 */
function RatingInput() {
  const [value, setValue] = useState(4);
  return (
    <FiveStarRating
      value={value}
      onValueChange={setValue}
      marginBetweenStars={8}
      subtexts={{ 1: 'Poor', 5: 'Great' }}
      styles={{ container: { width: 300 } }}
    />
  );
}

const countText = (count: number) => `${count} reviews`;

/**
 * At 3.7 the fourth star is half full, while at 4.2 the fifth stays empty.
 */
export default {
  input: <RatingInput />,
  average: <Ratings averageRating={3.7} getReviewText={countText} />,
  'average with its count': <Ratings averageRating={4.2} numberOfRatings={12} getReviewText={countText} />,
  review: (
    <Review
      rating={5}
      date="05/04/2026"
      reviewerName="Maya"
      comment="Listened first, and had only three suggestions. I have kept two of them, which is a record."
      reply="Thank you! I hope the soup worked out."
      texts={{ replyHeader: 'Reply from Expert' }}
    />
  ),
};
